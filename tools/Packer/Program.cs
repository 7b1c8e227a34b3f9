using System.Diagnostics;
using Roamly.Packer;

// Makes what players unpack: an archive for each system, in out/pack.
string root = Folder.Of("Roamly.slnx"),
    to = Path.Combine(root, "out", "pack"),
    version = typeof(Bundle).Assembly.GetName().Version!.ToString(3);
(string System, string Name)[] systems =
[
    ("linux-x64", "linux"),
    ("win-x64", "windows"),
    ("osx-arm64", "macos-apple"),
    ("osx-x64", "macos-intel"),
];
if (Directory.Exists(to))
    Directory.Delete(to, recursive: true);
foreach (var (system, name) in systems.Where(one => args.Length == 0 || args.Contains(one.Name)))
{
    string folder = Path.Combine(to, system, "Roamly"),
        program = system.StartsWith("osx") ? Path.Combine(folder, "Roamly.app", "Contents", "MacOS") : folder,
        archive = Path.Combine(to, $"Roamly-{version}-{name}");
    Publish(system, program);
    Secrets.Check(program, root);
    if (program != folder)
        Bundle.Complete(Path.Combine(folder, "Roamly.app"), Path.Combine(root, "src", "Desktop"), version);
    archive = system.StartsWith("win") ? Archives.Zip(folder, archive) : Archives.Tar(folder, archive);
    Console.WriteLine($"{archive}: {new FileInfo(archive).Length >> 20} MB");
}

void Publish(string system, string program)
{
    // What was compiled for another system or with other switches would be taken for this one.
    foreach (string project in Directory.EnumerateDirectories(Path.Combine(root, "src")))
    foreach (string kind in (string[])["bin", "obj"])
        if (Path.Combine(project, kind, "Release", "net10.0", system) is var old && Directory.Exists(old))
            Directory.Delete(old, recursive: true);
    string[] words =
    [
        "publish",
        Path.Combine(root, "src", "Desktop"),
        "-c",
        "Release",
        "-r",
        system,
        "-o",
        program,
        "-v",
        "quiet",
        "-nologo",
    ];
    using var publish = Process.Start("dotnet", words);
    publish.WaitForExit();
    if (publish.ExitCode != 0)
        Environment.Exit(publish.ExitCode);
}
