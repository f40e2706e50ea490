namespace Game.Battle;

/// <summary>Counts the hits that a foe takes until it strikes back. Some foes do that only a few times in their life.</summary>
public struct FoePatience
{
    private int curHitCount;
    private int maxTriggerCount;

    /// <summary>Resets the count of hits, but not how often the foe has struck back.</summary>
    public void Calm() => curHitCount = 0;

    /// <param name="limited">Whether <see cref="FoeEscapeHurtConfig.max"/> counts.</param>
    public bool EndsWith(UnitHurtParameters hit, FoeEscapeHurtConfig? patience, bool limited = true)
    {
        if (patience == null || !hit.IsNormalAttack || limited && patience.max > 0 && maxTriggerCount >= patience.max
            || ++curHitCount < patience.count)
            return false;

        curHitCount = 0;
        maxTriggerCount++;
        return true;
    }
}
