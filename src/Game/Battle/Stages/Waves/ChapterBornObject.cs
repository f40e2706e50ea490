namespace Game.Battle;

/// <summary>
/// What groups and timelines have in common: they wait for the one before them, bring foes, and know which of these are still there.
/// </summary>
public abstract class ChapterBornObject : EducationObject
{
    /// <summary>The foes that are still there.</summary>
    protected readonly List<Foe> _foes = [];

    protected readonly PhaseClock timer = new();

    /// <summary>What it listens to between start and stop.</summary>
    protected Scope Scope { get; } = new();

    /// <summary>All foes of this group or timeline have come.</summary>
    public abstract bool isOver { get; }

    /// <summary>The foes of this one, and of all before it, are gone.</summary>
    public bool isClear => IsGone && isPrevClear;

    public bool isPrevClear => Previous is not { isClear: false };

    /// <summary>Number of foes that are left. While they are still coming, all planned ones count.</summary>
    public float foeCount => HasBegun ? _foes.Count : Planned;

    /// <summary>The share of the foes that is left.</summary>
    public float foeRate => HasBegun && Planned > 0 ? _foes.Count / (float)Planned : HasBegun ? 0 : 1;

    protected abstract ChapterBornObject? Previous { get; }

    /// <summary>The one before has begun.</summary>
    protected bool IsPreviousStay { get; set; }

    protected abstract int Planned { get; }

    /// <summary>The foes have come far enough that those who are left can be counted.</summary>
    protected abstract bool HasBegun { get; }

    protected abstract bool IsGone { get; }

    public virtual void addFoe(Foe foe)
    {
        if (!_foes.Contains(foe))
            _foes.Add(foe);
    }

    public virtual void removeFoe(Foe foe) => _foes.Remove(foe);

    public void unitPushEvent(Unit unit)
    {
        if (unit is Foe foe)
            removeFoe(foe);
    }

    /// <summary>Adds a foe that another one has created to the group or timeline of that other one.</summary>
    public void unitMirrorEvent(Unit unit, Unit mirror)
    {
        if (unit is Foe foe && mirror is Foe likeness && _foes.Contains(foe))
            addFoe(likeness);
    }

    protected void ListenToFoes() => Scope.Listen(battleObject, it =>
    {
        it.foeDeathEvent += unitPushEvent;
        it.unitPushEvent += unitPushEvent;
        it.unitMirrorEvent += unitMirrorEvent;
    });

    /// <param name="type">One of <see cref="ChapterFoeBornType"/>.</param>
    /// <param name="relative">The delay begins when the one before begins.</param>
    /// <param name="rate">The largest share of the one before that may be left.</param>
    /// <param name="count">The largest number of foes of the one before that may be left.</param>
    protected bool IsItsTurn(float dt, int type, bool relative, float rate, float count)
    {
        if (ChapterFoeBornType.WaitsForTime(type) && (!relative || IsPreviousStay) && timer.Passed(dt))
            return true;
        if (Previous is not { } previous)
            return true;

        return type == ChapterFoeBornType.sequence && previous.isOver
            || ChapterFoeBornType.WaitsForShare(type) && previous.foeRate <= rate
            || ChapterFoeBornType.WaitsForCount(type) && previous.foeCount <= count
            || ChapterFoeBornType.WaitsForClear(type) && previous.isClear;
    }
}
