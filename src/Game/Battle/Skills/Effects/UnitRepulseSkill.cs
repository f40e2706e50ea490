/*
 * Moves the unit's node along x by the given distance, spread evenly over 0.2 s, and then ends. A
 * negative distance moves it the other way.
 */
namespace Game.Battle;

/// <summary>Pushes a unit sideways.</summary>
public class UnitRepulseSkill : UnitBaseSkill
{
    private const float Time = 0.2f;

    private float distance;
    private float currentDelay;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        distance = parameters.floatValue("distance");
        currentDelay = 0;
    }

    public override void enableUpdate(float dt)
    {
        // The step is cut to the time left, so the sum is exact at any frame rate: for a distance
        // of 100 and steps of 0.15 s it moves 75, then 25.
        unit.node.x += Math.Min(dt, Time - currentDelay) / Time * distance;
        currentDelay += dt;
        if (currentDelay >= Time)
            normalOver = true;
    }
}
