/*
 * Ties the configs of the hero's lines and their counters to the module key heroDialogue, handled
 * as PackToSvr.
 */
namespace Game.Battle;

/// <summary>The data of the hero's lines.</summary>
public sealed class HeroDialogueDataHandler
    : SimpleDataHandler<HeroDialogueConfigRoot, HeroDialogueDataRoot, HeroDialogueDataHandler>
{
    public override string module => "heroDialogue";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
