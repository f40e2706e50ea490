namespace Game.Battle;

/// <summary>An effect in the row over a unit's head, with its time, its count and its icon.</summary>
public partial class UnitBuffObject
{
    /// <summary>The tag of the icon's animations.</summary>
    protected const string Animate = Tag.Animate;

    public event Action? changeTimeEvent;

    public event Action? changeCountEvent;

    /// <summary>The unit with the effect. Set from <see cref="start"/> to <see cref="stop"/>.</summary>
    public HealthUnit unit { get; protected set; } = null!;

    /// <summary>Seconds that are left, or in some subclasses seconds since the start.</summary>
    public float curTime { get; protected set; }

    /// <summary>The whole duration in seconds.</summary>
    public float time { get; protected set; }

    public int count { get; protected set; }

    /// <summary>The address of the icon.</summary>
    public virtual string url => "";

    public virtual UnitBuffType type => UnitBuffType.sign;

    /// <summary>The icon in the row.</summary>
    public virtual UIObject? uiNode => null;

    public virtual void start(HealthUnit unit) => this.unit = unit;

    public virtual void update(float dt) { }

    /// <param name="offset">The icon's place relative to the middle of the row.</param>
    public virtual void updateUI(float offset) { }

    public virtual void stop() => unit = null!;

    /// <param name="animeLevel">The animation's strength: 0, 1, or 2 for no animation.</param>
    public virtual void addCount(int cnt = 1, int animeLevel = 0)
    {
        count += cnt;
        changeCountEvent?.Invoke();
    }

    public virtual void removeCount(int cnt = 1)
    {
        count = Math.Max(count - cnt, 0);
        changeCountEvent?.Invoke();
    }

    public virtual void resetCount(int cnt = 1)
    {
        count = cnt;
        changeCountEvent?.Invoke();
    }

    /// <param name="anime">Whether the icon swells, bursts and fades first.</param>
    public virtual void clear(bool anime = false, Action? callback = null)
    {
        if (!anime || uiNode is not { } icon)
        {
            Finish();
            return;
        }

        UIAction.stopActionByTag(icon, Animate);
        var sequence = UIAction.createSequence(icon);
        sequence.Tag = Animate;
        sequence.Append(ScaleTo(icon, 1.8f))
            .Append(ScaleTo(icon, 1.2f))
            .Call(() => Burst(icon))
            .Append(Tween.To(icon, static icon => icon.Alpha, static (icon, alpha) => icon.Alpha = alpha, 0, 0.5f))
            .Call(Finish);

        void Finish()
        {
            runClear();
            callback?.Invoke();
        }
    }

    /// <summary>Resets the effect so that it can be used again.</summary>
    public virtual void runClear()
    {
        if (uiNode is { } icon)
        {
            icon.Scale = Vector2.One;
            icon.Alpha = 1;
        }

        curTime = time = 0;
        count = 0;
    }

    private static Tween ScaleTo(UIObject icon, float scale) => Tween.To(
        icon, static icon => icon.Scale, static (icon, scale) => icon.Scale = scale, new Vector2(scale), 1 / 6f);

    private static void Burst(UIObject icon)
    {
        if (icon.Parent is not { } row
            || SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_skill_82") is not { graph: { } graph } burst)
            return;

        row.AddChild(graph);
        graph.Position = icon.Position;
        burst.enableSort = false;
        burst.runRemoveActionByAnimation("skill1");
    }
}
