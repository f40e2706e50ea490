/*
 * Sets the area, the speed-up and the drops of a zigzagging foe, and builds its drop list from
 * bullet ids.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRoundMove"/>.</summary>
public partial class FoeRoundMoveConfig : FoeMoveConfig
{
    [Read] public int triggerCount { get; private set; }

    [Read] public float speedRate { get; private set; }

    [Read] public float speedTime { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public FoeSummonConfig? summon { get; private set; }

    /// <summary>What the foe does on its way, in turn.</summary>
    public List<FoeRoundMoveObject> moveObjs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        // Follows the base call so that a summon read there can be passed on. Ids 5 and -1 give a
        // shot, then a summon.
        moveObjs = [.. parameters.intListValue("bullet").Select(id => FoeRoundMoveObject.Of(id, summon))];
    }
}
