namespace Roamly.Packer;

/// <summary>What makes a folder a program in the eyes of a Mac.</summary>
static class Bundle
{
    const string Icon = "Roamly.icns";

    static readonly string[] Languages = ["en", "de", "fr", "es", "it", "pt-BR", "ja", "zh-Hans", "ko", "uk", "ru"];

    public static void Complete(string bundle, string art, string version)
    {
        string contents = Path.Combine(bundle, "Contents"),
            resources = Path.Combine(contents, "Resources");
        Directory.CreateDirectory(resources);
        File.Copy(Path.Combine(art, Icon), Path.Combine(resources, Icon));
        File.WriteAllText(
            Path.Combine(contents, "Info.plist"),
            $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0">
            <dict>
              <key>CFBundleName</key><string>Roamly</string>
              <key>CFBundleIdentifier</key><string>app.roamly.desktop</string>
              <key>CFBundleExecutable</key><string>Roamly</string>
              <key>CFBundleIconFile</key><string>{Icon}</string>
              <key>CFBundlePackageType</key><string>APPL</string>
              <key>CFBundleShortVersionString</key><string>{version}</string>
              <key>CFBundleVersion</key><string>{version}</string>
              <key>CFBundleDevelopmentRegion</key><string>en</string>
              <key>CFBundleLocalizations</key><array>{string.Concat(Languages.Select(one => $"<string>{one}</string>"))}</array>
              <key>LSMinimumSystemVersion</key><string>12.0</string>
              <key>LSApplicationCategoryType</key><string>public.app-category.games</string>
              <key>NSHighResolutionCapable</key><true/>
            </dict>
            </plist>

            """
        );
    }
}
