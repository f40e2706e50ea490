namespace Game.Battle;

/// <summary>Loads the kinds of foes. Their bodies are loaded before them.</summary>
public sealed class FoeDataHandler : SimpleConfigHandler<FoeConfigRoot, FoeDataHandler>
{
    public override string module => "foe";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.reload(FoePropertyDataHandler.Instance.configRoot);
    }
}
