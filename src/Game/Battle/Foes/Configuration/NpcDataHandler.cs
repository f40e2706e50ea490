namespace Game.Battle;

/// <summary>How helpers of the hero behave. Their bodies are loaded before them.</summary>
public sealed class NpcDataHandler : SimpleConfigHandler<FoeConfigRoot, NpcDataHandler>
{
    public override string module => "npc";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.reload(NpcPropertyDataHandler.Instance.configRoot);
    }
}
