namespace Game.Battle;

/// <summary>What the hero says.</summary>
public sealed class HeroDialogueDataHandler
    : SimpleDataHandler<HeroDialogueConfigRoot, HeroDialogueDataRoot, HeroDialogueDataHandler>
{
    public override string module => "heroDialogue";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
