/*
 * Reads the command's options into a data folder and delivery rules, then lets PublishedUpdates
 * copy the baked content into a new version's folder. Nothing is published until all words are
 * understood. Run returns the exit code: 0 when published, 1 when publishing fails with a message,
 * 2 for wrong usage.
 */
using Engine.Assets;
using Game.App;
using Game.Core;

namespace Server;

/// <summary>`./publish`: makes the baked content the update that the local server offers.</summary>
internal static class PublishCommand
{
    private const string Usage =
        """
        publish [--data DIR] [--later NAME]...

          --data DIR     the server's folder, as for ./play and ./serve
          --later NAME   a folder or file of baked/content that players fetch on the main screen, if they agree: sounds
        """;

    public static int Run(string[] words)
    {
        string? data = null;
        var rules = new CollectionSetting();
        // Options come in pairs; a last word without its value is a chunk of one, which matches no
        // case and shows the usage.
        foreach (var option in words.Chunk(2))
        {
            switch (option)
            {
                case ["--data", var folder]:
                    data = folder;
                    break;
                // A name must exist in the baked content, so a misspelt one ends in the usage.
                // "sounds/" is stored as "sounds".
                case ["--later", var name] when Directory.Exists(Path.Join(Folders.PackagedPath, name)):
                    rules.Elements.Add(new CollectionSetting.Wrapper { FolderPath = name.TrimEnd('/'), BundlePos = EBundlePos.ingame });
                    break;
                case ["--later", var name] when File.Exists(Path.Join(Folders.PackagedPath, name)):
                    rules.InGames.Add(name);
                    break;
                default:
                    Console.Error.WriteLine(Usage);
                    return 2;
            }
        }

        try
        {
            var updates = new PublishedUpdates(data ?? UsualFolders.OfUser.Server());
            var version = updates.Publish(Folders.PackagedPath, rules).Version;
            Console.WriteLine(
                $"Version {version} is published in {updates.FolderOf(version)}; games with older content fetch it when they start.");
            return 0;
        }
        catch (Exception trouble) when (trouble is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            // Includes a content version that isn't above the newest published one.
            Console.Error.WriteLine(trouble.Message);
            return 1;
        }
    }
}
