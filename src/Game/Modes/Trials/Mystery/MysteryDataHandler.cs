/*
 * Holds the mystery data under the module name "mystery" and hands itself to each new data root,
 * which registers for time updates with it.
 */
namespace Game.Modes;

/// <summary>Hidden trials that the player has found.</summary>
public sealed class MysteryDataHandler : SimpleDataHandler<MysteryConfigRoot, MysteryDataRoot, MysteryDataHandler>
{
    public override string module => "mystery";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void onCreateDataRoot()
    {
        base.onCreateDataRoot();
        dataRoot.dataHandler = this;
    }
}
