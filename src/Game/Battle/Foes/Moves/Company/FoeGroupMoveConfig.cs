/*
 * Adds a leader's settings to the common ones, and records whether a part of the field was given
 * at all.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupMove"/>.</summary>
public sealed partial class FoeGroupMoveConfig : FoeMoveConfig
{
    [Read] public int foeCount { get; private set; }

    [Read] public Vector2 moveArea { get; private set; }

    [Read] public bool outside { get; private set; }

    public bool hasMoveArea { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        // A moveArea that was never set is a zero vector and looks like a given one, so the
        // parameters themselves are asked.
        hasMoveArea = parameters.listValue("moveArea", null) is { Count: > 1 };
    }
}
