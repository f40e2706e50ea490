/*
 * Adds three times to a move's settings, each 0 by default.
 */
namespace Game.Battle;

public sealed partial class FoeMove2Config : FoeMoveConfig
{
    [Read] public float stayTime { get; private set; }

    [Read] public float waitTime { get; private set; }

    [Read] public float warnTime { get; private set; }
}
