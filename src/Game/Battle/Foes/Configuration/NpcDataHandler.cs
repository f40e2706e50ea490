namespace Game.Battle;

/// <summary>Loads the kinds of the hero's allies. Their bodies are loaded before them.</summary>
public sealed class NpcDataHandler : SimpleConfigHandler<FoeConfigRoot, NpcDataHandler>
{
    public override string module => "npc";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.reload(NpcPropertyDataHandler.Instance.configRoot);
    }
}
