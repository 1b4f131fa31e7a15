/*
 * Reads a file, turns its text into a value with the parser given at construction, and holds that
 * value until it is unloaded. Load opens a loading and passes it to Read, which repeats itself
 * after a failure until the permitted reads are used up. The last read stores the content or
 * reports the reason, and then closes the loading. The concrete classes differ in their parser and
 * in the accessor that shows the content. A loaded asset must be unloaded before it is loaded
 * again.
 */
#pragma once

#include "Brastel/Assets/FileAsset.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Loading.h"

#include <stdexcept>

namespace Brastel {

/// A file whose text means something. One that cannot be read or understood ends as failed, without content.
template <class Content>
class ParsedFileAsset : public FileAsset {
public:
    void Load(const std::string& basePath, Callback onLoadComplete) override {
        if (isLoaded())
            throw std::logic_error("Expected to call Unload first!! " + path());
        if (isLoadingInProgress())
            throw std::logic_error("unexpeceted flow!!! " + path());
        Read(BeginLoad(Folder::Application().PathOf(basePath + "/" + path()), std::move(onLoadComplete)));
    }
    void Unload() override {
        ForgetLoad();
        content_ = {};
    }

protected:
    using Parse = Content (*)(const std::string& text, const std::string& path);
    ParsedFileAsset(std::string path, bool isLanguageSpecific, Parse parse)
        : FileAsset(std::move(path), isLanguageSpecific, "assets/en"), parse_(parse) {}

    // Filled only by a successful read that is still current; otherwise a default value.
    Content content_{};

private:
    void Read(const LoadingRef& loading) {
        // Counted before the read starts, so the comparison with MAX_READS includes the read whose
        // result it judges.
        ++loading->readCount;
        // The parser and the path are copied into the lambda, so parsing does not touch the asset
        // itself.
        const auto parse = [parse = parse_, path = path()](const Bytes& bytes) {
            return parse(std::string(bytes.begin(), bytes.end()), path);
        };
        LoadFile<Content>(loading->file, parse,
                          callbacks_.Bind([this, loading](Content content, const std::string& reason) {
                              // An empty reason is the sign of success.
                              const bool isFailed = !reason.empty();
                              // A result whose loading is no longer current neither starts another
                              // read nor touches the content; it goes straight on to EndLoad.
                              if (isCurrent(loading) && isFailed && loading->readCount < MAX_READS)
                                  return Read(loading);
                              if (isCurrent(loading) && isFailed)
                                  ReportFailure(reason);
                              else if (isCurrent(loading))
                                  content_ = std::move(content);
                              EndLoad(loading, !isFailed, isFailed);
                          }));
    }

    // A plain function pointer, so the lambdas passed by the derived classes must not capture
    // anything.
    Parse parse_;
};

/// An atlas description or a particle system.
class XmlFileAsset : public ParsedFileAsset<XmlElement> {
public:
    XmlFileAsset(std::string path, bool isLanguageSpecific)
        : ParsedFileAsset(std::move(path), isLanguageSpecific, [](const std::string& text, const std::string& source) {
              return XmlElement::Parse(text, source);
          }) {}
    // Not tested for being loaded: before a load and after Unload this is an empty element,
    // whereas the JSON accessors below give null.
    XmlElement xml() const override { return content_; }
};

/// A JSON text.
class TextFileAsset : public ParsedFileAsset<Value> {
public:
    TextFileAsset(std::string path, bool isLanguageSpecific)
        : ParsedFileAsset(std::move(path), isLanguageSpecific,
                          [](const std::string& text, const std::string&) { return Value::FromJson(text); }) {}
    // The pointer leads to the content itself, so whoever keeps it across Unload sees an empty
    // value.
    const Value* json() const override { return isLoaded() ? &content_ : nullptr; }
};

/// The same under another ending, for data that no person writes.
class RawDataAsset : public ParsedFileAsset<Value> {
public:
    RawDataAsset(std::string path, bool isLanguageSpecific)
        : ParsedFileAsset(std::move(path), isLanguageSpecific,
                          [](const std::string& text, const std::string&) { return Value::FromJson(text); }) {}
    const Value* rawData() const override { return isLoaded() ? &content_ : nullptr; }
};

}   // namespace Brastel
