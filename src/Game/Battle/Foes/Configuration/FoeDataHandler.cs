namespace Game.Battle;

/// <summary>How foes behave. Their bodies are loaded before them.</summary>
public sealed class FoeDataHandler : SimpleConfigHandler<FoeConfigRoot, FoeDataHandler>
{
    public override string module => "foe";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.reload(FoePropertyDataHandler.Instance.configRoot);
    }
}
