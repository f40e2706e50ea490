namespace Game.Battle;

/// <summary>The foes of a timeline as a team: they ask it whether they may walk and attack now.</summary>
public class ChapterTeamObject : EducationObject
{
    protected readonly List<Foe> foes = [];

    protected readonly PhaseClock timer = new();

    public ChapterTimelineObject timelineObj { get; set; } = null!;

    public ChapterTeamConfig config { get; set; } = null!;

    /// <summary>The stage removes the team.</summary>
    public bool deleteLater { get; set; }

    public override void start() => foes.Clear();

    public override void stop()
    {
        foreach (var foe in foes.ToArray())
            removeFoe(foe);
    }

    public virtual bool canPlayMoveAnime(Foe foe) => true;

    public virtual bool canMove(Foe foe) => true;

    public virtual bool canAttack(Foe foe) => true;

    public virtual void addFoe(Foe foe)
    {
        foe.deathAction += FoeDeath;
        foe.dullStateOverAction += FoeDullOver;
        foes.Add(foe);
    }

    public virtual void removeFoe(Foe foe)
    {
        foes.Remove(foe);
        foe.deathAction -= FoeDeath;
        foe.dullStateOverAction -= FoeDullOver;
        FoeDeath(foe);
    }

    /// <summary>Called before a batch comes.</summary>
    public virtual void prepareCreate(ChapterShapeObject? shapeObj) { }

    /// <summary>Called when a foe has died or left.</summary>
    protected virtual void FoeDeath(Unit foe) { }

    /// <summary>Called when a foe's pause after an attack is over.</summary>
    protected virtual void FoeDullOver(Foe foe) { }

    /// <summary>Draws the foes whose turn it is, in a random order.</summary>
    protected void Pick(List<Foe> picked, int max)
    {
        var rest = new List<Foe>(foes);
        picked.Clear();
        while (picked.Count < max && rest.Count > 0)
            picked.Add(rest.getRandomOneByRemove()!);
    }
}

/// <summary>A team that walks and attacks by phases.</summary>
public abstract class ChapterTeamObject<S> : ChapterTeamObject where S : struct
{
    public StatusObject<S> statusObject { get; private set; } = null!;

    public S baseStatus
    {
        get => statusObject.status;
        set => statusObject.status = value;
    }

    public override void init()
    {
        base.init();
        statusObject = new StatusObject<S> { ignoreSameState = true };
    }

    public override void update(float dt) => statusObject.update(dt);
}
