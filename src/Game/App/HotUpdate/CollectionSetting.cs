namespace Game.App;

public enum EFolderPackRule { Collect, Ignore, Passive }

public enum EBundleLabelRule
{
    None,
    LabelByFilePath,
    LabelByFileName,
    LabelByFolderPath,
    LabelByFolderPathExceptBig,
    LabelByFolderName,
    LabelByRootFolderPath,
    LabelByUIPackageName,
    LabelBySkeletonFolderPath,
    LabelByFilePathExtension,
}

/// <summary>
/// Rules for publishing content, which the game never reads. Our build makes one plain container of each thing, so they only
/// decide when a file is downloaded.
/// </summary>
public sealed class CollectionSetting
{
    public List<Wrapper> Elements { get; } = [];

    /// <summary>Single files that are downloaded in game, whatever the rule of their folder.</summary>
    public List<string> InGames { get; } = [];

    public EBundlePos PositionOf(string file) => InGames.Contains(file)
        ? EBundlePos.ingame
        : Elements.Find(rule => file.StartsWith(rule.FolderPath + "/", StringComparison.Ordinal))?.BundlePos ?? EBundlePos.buildin;

    /// <summary>The rule of one folder.</summary>
    public sealed class Wrapper
    {
        public string FolderPath { get; set; } = "";
        public EFolderPackRule PackRule { get; set; }
        public EBundleLabelRule LabelRule { get; set; } = EBundleLabelRule.LabelByFilePath;
        public EAssetEncryptMethod AssetEncryptRule { get; set; }
        public EBundleEncryptMethod BundleEncryptRule { get; set; } = EBundleEncryptMethod.Quick;
        public EBundlePos BundlePos { get; set; }
    }
}
