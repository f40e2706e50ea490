/*
 * Holds the side distance, duration, counts and search range that Foe70Move reads for its lurches.
 */
namespace Game.Battle;

public sealed partial class Foe70MoveConfig : FoeMoveConfig
{
    [Read] public float distance { get; private set; }

    [Read] public float moveTime { get; private set; }

    [Read] public List<float> moveCount { get; private set; } = [];

    [Read] public float findRange { get; private set; }
}
