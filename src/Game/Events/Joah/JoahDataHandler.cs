/*
 * Ties the monthly pass's configuration and data to the module key "joah", handled as PackToSvr.
 */
namespace Game.Events;

/// <summary>The pass of the month.</summary>
public sealed class JoahDataHandler : SimpleDataHandler<JoahConfigRoot, JoahDataRoot, JoahDataHandler>
{
    public override string module => "joah";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
