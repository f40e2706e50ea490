namespace Game.Battle;

/// <summary>Loads the bodies of foes. Their categories are loaded before them.</summary>
public sealed class FoePropertyDataHandler : SimpleConfigHandler<FoePropertyConfigRoot, FoePropertyDataHandler>
{
    public override string module => "foeProperty";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        foreach (var property in configRoot.configs.Values)
            property.reload(FoeCategoryDataHandler.Instance.configRoot);
    }
}
