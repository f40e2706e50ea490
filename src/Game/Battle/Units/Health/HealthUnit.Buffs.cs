namespace Game.Battle;

/// <summary>
/// Effects that stay on the unit after a hit: damage over time, signs, and the row over its head that shows them.
/// </summary>
public partial class HealthUnit
{
    private const float BuffGap = 5;
    private const float ClearTextDelay = 2 / 3f;

    private Dictionary<string, UnitDotObject> dotObjs = null!;
    private bool _hasBuffUI;
    private bool rowWasShown = true;

    public event Action<UnitBuffObject>? addBuffEvent;

    public event Action<UnitBuffObject>? removeBuffEvent;

    /// <summary>Called when the unit has left damage over time on another one.</summary>
    public Action<HealthUnit, DotSource>? addDotsToUnitAction { get; set; }

    /// <summary>Called when the unit has got signs: with their number before and after all bonuses.</summary>
    public Action<HealthUnit, int, int, SignSource>? addSignAction { get; set; }

    /// <summary>The effects in the row over the unit's head.</summary>
    public ExtendList<UnitBuffObject> buffs { get; private set; } = null!;

    /// <summary>While its result is true, the unit gets neither signs nor damage over time.</summary>
    public BoolObject ignoreBuffObj { get; private set; } = null!;

    public bool ignoreBuff => ignoreBuffObj.result;

    public ExtendList<UnitDotObject> dotObjList { get; private set; } = null!;

    public bool isDot => dotObjList.Count > 0;

    public UnitSignObject? signObj { get; private set; }

    /// <summary>The height of the row over the unit's head.</summary>
    public virtual float buffHeight => 68;

    /// <summary>Whether the row is shown. The effects go on either way.</summary>
    public bool ShowsBuffRow { get; set; } = true;

    public bool hasBuffUI
    {
        get => _hasBuffUI;
        private set
        {
            if (_hasBuffUI == value)
                return;

            _hasBuffUI = value;
            if (value)
                addHeadUIHeight(HeadUIOrder.Buff, buffHeight);
            else
                removeHeadUIHeight(HeadUIOrder.Buff, buffHeight);
        }
    }

    public void addBuff(UnitBuffObject buff)
    {
        buffs.Add(buff);
        hasBuffUI = true;
        addBuffEvent.Tell(buff);
    }

    public void removeBuff(UnitBuffObject buff)
    {
        buffs.Remove(buff);
        hasBuffUI = buffs.Count > 0;
        removeBuffEvent.Tell(buff);
    }

    /// <param name="rate">The share that is removed; 1 removes everything.</param>
    /// <param name="anime">Whether to show an animation.</param>
    public void clearBuff(float rate = 1, bool anime = false)
    {
        clearSign(rate, anime);
        clearDot(rate, anime);
        if (anime)
        {
            INodeAction.runCallbackByDuration(node, ClearTextDelay, () => damageTextObject.addText(
                LocalizedUtils.StringForKey("净心大法"), DamageTextType.heal, DamageAnimeType.show, DamageIconType.fgText));
        }
    }

    public void clearSign(float rate = 1, bool anime = false)
    {
        if (signObj is not { } sign)
            return;

        var taken = (int)MathF.Floor(sign.count * rate);
        if (rate < 1 && taken < sign.count)
        {
            removeSign(taken);
            return;
        }

        sign.clear(anime, () =>
        {
            if (sign.count < 1 && buffs.Contains(sign))
                removeBuff(sign);
        });
    }

    public void clearDot(float rate = 1, bool anime = false)
    {
        foreach (var dot in dotObjList.ToArray)
        {
            var layers = dot.createObjs.Count;
            var taken = (int)MathF.Floor(layers * rate);
            if (rate < 1 && taken < layers)
                dot.removeDot(taken);
            else
                dot.clear(anime, () => removeDot(dot));
        }
    }

    /// <summary>Adds the damage over time of an attack.</summary>
    /// <param name="dots">The effects by name.</param>
    public void triggerDots(Dictionary<string, UnitDotCreateObject>? dots)
    {
        if (dots is not { Count: > 0 } || !active)
            return;

        foreach (var dot in dots.Values)
            addDot(dot);
    }

    public void triggerDotsByCount(Dictionary<string, UnitDotCreateObject>? dots, int cnt = 1)
    {
        for (var i = 0; i < cnt; i++)
            triggerDots(dots);
    }

    /// <summary>Leaves damage over time on another unit.</summary>
    public void addDotsToUnit(HealthUnit? u, Dictionary<string, UnitDotCreateObject>? dots, int cnt = 1, DotSource source = DotSource.None)
    {
        if (u is not { active: true } || dots == null)
            return;

        u.triggerDotsByCount(dots, cnt);
        addDotsToUnitAction.Tell(u, source);
    }

    /// <summary>Adds damage over time. If the unit already has some of the same name, that gains a layer.</summary>
    public void addDot(UnitDotCreateObject createObj)
    {
        if (ignoreBuff)
            return;

        if (!dotObjs.TryGetValue(createObj.key, out var dot))
        {
            dot = new UnitDotObject { key = createObj.key };
            dot.start(this);
            dotObjList.Add(dot);
            dotObjs[createObj.key] = dot;
            addBuff(dot);
        }

        dot.resetDot(createObj.clone());
    }

    public void removeDot(UnitDotObject dot)
    {
        if (!dotObjList.Contains(dot))
            return;

        dot.stop();
        dotObjList.Remove(dot);
        dotObjs.Remove(dot.key);
        removeBuff(dot);
    }

    /// <param name="baseCount">The number of signs before all bonuses.</param>
    /// <param name="animeLevel">The animation's strength: 0, 1, or 2 for no animation.</param>
    public void addSign(int baseCount = 1, int count = 1, SignSource source = SignSource.None, int animeLevel = 0)
    {
        if (ignoreBuff || signObj is not { } sign)
            return;

        var before = sign.count;
        sign.addCount(count, animeLevel);
        if (before == 0 && sign.count > 0)
            addBuff(sign);
        addSignAction.Tell(this, baseCount, count, source);
    }

    public void removeSign(int count = 1)
    {
        if (signObj is not { } sign)
            return;

        sign.removeCount(count);
        if (sign.count < 1)
            clearSign();
    }

    /// <summary>Sets the share of the signs' time that is left, from 0 to 1.</summary>
    public void updateSignRate(float rate)
    {
        if (signObj?.textNode is { } bar)
            bar.Value = rate * 100;
    }

    public void startBuff()
    {
        buffs = [];
        ShowsBuffRow = true;
        ignoreBuffObj = new BoolObject(false);
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += LayOutBuffs;
    }

    public void stopBuff()
    {
        if (BattleCameraRig.Current is { } camera)
            camera.Updated -= LayOutBuffs;
        ignoreBuffObj.clear();
        buffs.Clear();
        hasBuffUI = false;
        addBuffEvent = null;
        removeBuffEvent = null;
    }

    public virtual void startDot()
    {
        dotObjList.Clear();
        dotObjs.Clear();
    }

    public virtual void stopDot() => clearDot();

    public virtual void startSign()
    {
        signObj = new UnitSignObject();
        signObj.start(this);
    }

    public virtual void stopSign()
    {
        addSignAction = null;
        clearSign();
        signObj?.stop();
        signObj = null;
    }

    public virtual void updateSign(float dt) => signObj?.update(dt);

    private void prepareDot()
    {
        dotObjList = [];
        dotObjs = [];
    }

    private void updateDot(float dt)
    {
        foreach (var dot in dotObjList.Array)
        {
            dot.update(dt);
            if (dot.createObjs.Count == 0)
                removeDot(dot);
        }
    }

    /// <summary>Places the icons side by side, with the middle of the row over the unit's head.</summary>
    private void LayOutBuffs()
    {
        if (!hasBuffUI)
            return;

        var width = -BuffGap;
        foreach (var buff in buffs.Array)
            width += WidthOf(buff);

        var edge = -width / 2;
        foreach (var buff in buffs.Array)
        {
            if (WidthOf(buff) is not (> 0 and var taken))
                continue;

            buff.updateUI(edge + (taken - BuffGap) / 2);
            edge += taken;
            if (!ShowsBuffRow || !rowWasShown)
                buff.uiNode?.Alpha = ShowsBuffRow ? 1 : 0;
        }

        rowWasShown = ShowsBuffRow;
    }

    private static float WidthOf(UnitBuffObject buff) => buff.uiNode is { Visible: true } icon ? icon.Width + BuffGap : 0;
}
