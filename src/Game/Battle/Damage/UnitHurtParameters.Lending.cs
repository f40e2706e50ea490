namespace Game.Battle;

/// <summary>
/// Bullets hit hundreds of times in a second, so their records are lent and serve the next hit afterwards. Whoever wants to read one after the
/// hit is over calls <see cref="Hold"/>.
/// </summary>
public partial class UnitHurtParameters
{
    private static readonly Stack<UnitHurtParameters> Idle = [];

    /// <summary>0 for one that is not lent.</summary>
    private int holders;

    /// <summary>As good as a new one. Let it happen with <see cref="HurtAndRelease"/>.</summary>
    /// <param name="ts">All its types; none is a normal hit.</param>
    public static UnitHurtParameters Lend(IReadOnlyList<int> ts)
    {
        var lent = Idle.TryPop(out var idle) ? idle : new UnitHurtParameters();
        lent.SetTypes(ts);
        lent.holders = 1;
        return lent;
    }

    /// <summary>It stays as it is until <see cref="Release"/>. To forget that does no harm.</summary>
    public UnitHurtParameters Hold()
    {
        if (holders > 0)
            holders++;
        return this;
    }

    public void Release()
    {
        if (holders == 0 || --holders > 0)
            return;

        Forget();
        Idle.Push(this);
    }

    public void HurtAndRelease()
    {
        hurt();
        Release();
    }

    private void SetTypes(IReadOnlyList<int> ts)
    {
        clearHurtType();
        addHurtType(ts.Count == 0 ? UnitHurtType.Normal : ts[0]);
        for (var i = 1; i < ts.Count; i++)
            addHurtType(ts[i]);
    }

    private void Forget()
    {
        clear();
        clearHurtSource();
        (sourceUnit, targetUnit, currentUnit, bulletInstanceData, critData) = (null, null!, null, null, null);
        tag = dodgeType = null;
        id = sourceParam = dotLayer = signCount = tsCount = bookSource = 0;
        signRate = lockTime = 0;
        baseChange = change = extraRate = independentExtraRate = 0;
        realBaseAttack = realAttack = realChange = originRealChange = 0;
        rate = 1;
        needSourceUnitRate = triggerText = triggerSound = triggerEffect = triggerNegative = true;
        force = isDodging = isBackDamage = isBlock = false;
    }
}
