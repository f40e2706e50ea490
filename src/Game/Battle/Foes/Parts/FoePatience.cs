namespace Game.Battle;

/// <summary>Counts the blows that a foe takes until it strikes back. Some do so only a few times in their life.</summary>
public struct FoePatience
{
    private int curHitCount;
    private int maxTriggerCount;

    /// <summary>Forgets the blows, but not how often it has struck back.</summary>
    public void Calm() => curHitCount = 0;

    /// <param name="limited">Whether the limit on its answers counts.</param>
    public bool EndsWith(UnitHurtParameters hit, FoeEscapeHurtConfig? patience, bool limited = true)
    {
        if (patience == null || !hit.IsPlainBlow() || limited && patience.max > 0 && maxTriggerCount >= patience.max
            || ++curHitCount < patience.count)
            return false;

        curHitCount = 0;
        maxTriggerCount++;
        return true;
    }
}
