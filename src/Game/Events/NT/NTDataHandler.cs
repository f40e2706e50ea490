/*
 * Binds the newcomers' pass to its config and data under the key nt.
 */
namespace Game.Events;

/// <summary>The pass of the newcomers.</summary>
public sealed class NTDataHandler : SimpleDataHandler<NTConfigRoot, NTDataRoot, NTDataHandler>
{
    public override string module => "nt";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
