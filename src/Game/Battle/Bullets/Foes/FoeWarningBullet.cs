/*
 * Runs a warning sign beside whatever the derived bullet does. createWarning takes a sign from the
 * pool and starts Prepare; enableUpdate then goes on to Anime, which switches the sign to its
 * warning page, and to Over. Reaching Over doesn't remove the sign: that takes deleteWarning,
 * which also runs when the bullet is pushed.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>Warns with a sign on the screen, above the bullet's place.</summary>
public abstract class FoeWarningBullet : Bullet
{
    protected const float UnitsOfScreen = 100;

    public WarningEffectNode? effectNode { get; private set; }

    public FoeWarningBulletStatus warningStatus
    {
        get => WarningPhase.Current;
        private set => WarningPhase.Current = value;
    }

    /// <summary>
    /// Is not given the bullet's Clock, so the warning is timed on WarningPhase.Clock, apart from
    /// the bullet's own timing.
    /// </summary>
    private Phases<FoeWarningBulletStatus> WarningPhase => field ??= new(EnterWarningPhase);

    protected override bool playsAtOnce => false;

    /// <summary>Seconds for which the sign shows that the strike is near.</summary>
    protected float _warningTime { get; set; }

    /// <param name="animeTime">Seconds until the strike.</param>
    /// <param name="width">The sign's width on the screen.</param>
    public void createWarning(float animeTime, float width)
    {
        warningStatus = FoeWarningBulletStatus.Prepare;
        // Leaves the last _warningTime seconds to Anime. With an animeTime of 2 and a _warningTime
        // of 0.8, Prepare lasts 1.2 seconds and Anime 0.8. _warningTime is read again when Anime
        // begins, so changing it in between shifts the end.
        WarningPhase.Clock.Start(animeTime - _warningTime);
        effectNode = mainNode.popGObject<WarningEffectNode>(GObjectStack.WarningEffectNodeId);
        // Without a sign the phases still run, so warningStatus keeps its timing.
        if (effectNode == null)
            return;

        var layer = mainNode.battleNode.fgUINode;
        effectNode.page.SelectedPage = "normal";
        layer.AddChild(effectNode);
        effectNode.SetPivot(0.5f, 1, asAnchor: true);
        // Takes only the horizontal place from the bullet. As the pivot is the anchor, this is the
        // middle of the sign, whatever its width.
        effectNode.Position = UIAction.transformPoint(node, Vector2.Zero, layer) with { Y = 0 };
        effectNode.Width = width;
    }

    public void deleteWarning()
    {
        mainNode.pushGObject(effectNode, GObjectStack.WarningEffectNodeId);
        effectNode = null;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        _warningTime = 0.8f;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (warningStatus is FoeWarningBulletStatus.Prepare or FoeWarningBulletStatus.Anime && WarningPhase.Clock.Passed(dt))
            warningStatus++;
    }

    protected override void pushExtraParts(bool dispose)
    {
        base.pushExtraParts(dispose);
        warningStatus = FoeWarningBulletStatus.Over;
        deleteWarning();
    }

    private void EnterWarningPhase(FoeWarningBulletStatus phase)
    {
        if (phase != FoeWarningBulletStatus.Anime)
            return;

        WarningPhase.Clock.Start(_warningTime);
        if (effectNode == null)
            return;

        effectNode.page.SelectedPage = "warning";
        effectNode.warningAni.Play();
    }
}

public enum FoeWarningBulletStatus
{
    None,
    Prepare,
    Anime,
    Over,
}
