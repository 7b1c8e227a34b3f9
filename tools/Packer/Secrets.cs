using System.Text;

namespace Roamly.Packer;

/// <summary>What is given away tells nothing of the machine on which it was made.</summary>
static class Secrets
{
    /// <summary>Fails if any file holds the path of something of which it was made.</summary>
    public static void Check(string program, string repository)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] sources = [Path.Combine(repository, "src"), Path.Combine(home, ".nuget")];
        var secrets = sources
            .SelectMany(path => new[] { Encoding.UTF8.GetBytes(path), Encoding.Unicode.GetBytes(path) })
            .ToArray();
        foreach (string file in Directory.EnumerateFiles(program, "*", SearchOption.AllDirectories))
        {
            byte[] content = File.ReadAllBytes(file);
            if (secrets.Any(secret => content.AsSpan().IndexOf(secret) >= 0))
                throw new InvalidOperationException($"{file} tells in which folder it was made.");
        }
    }
}
