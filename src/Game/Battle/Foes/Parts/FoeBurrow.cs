namespace Game.Battle;

/// <summary>A foe's way below the ground: it digs itself in, and leaves a trail. Only an attack brings it up again.</summary>
public sealed class FoeBurrow(Foe enemy)
{
    /// <summary>Seconds after which a foe that stands below the ground moves on.</summary>
    private const float StandTime = 0.3f;

    private const float Roam = 2;

    private FoeDigSkill? skill;
    private float _curLength;
    private Vector2 _curVec;
    private readonly PhaseClock standing = new();

    /// <returns>Seconds until the foe is below the ground.</returns>
    public float DigIn()
    {
        enemy.hiddenByState = enemy.hideUIByState = true;
        enemy.removeLinearVelocity();
        return enemy.playDisappearAnime();
    }

    public void StartTrail()
    {
        (_curLength, _curVec) = (0, enemy.footCenter);
        skill = enemy.triggerDigSkill() as FoeDigSkill;
        skill?.startDig(0);
    }

    public void UpdateTrail(float dt)
    {
        _curLength += Vector2.Distance(_curVec, enemy.footCenter);
        _curVec = enemy.footCenter;
        skill?.updateDig(_curLength, dt);
    }

    public void StopTrail()
    {
        skill?.stopDig();
        skill = null;
    }

    public void StartStanding() => standing.Start(StandTime);

    /// <returns>Another distance to keep than the usual one, once the foe has stood for long enough; null before.</returns>
    public float? Restless(float dt, float usualRange) =>
        standing.Passed(dt) ? usualRange + (FloatConvert.toCCRandomMINUS11(1) < 0 ? -Roam : Roam) : null;
}
