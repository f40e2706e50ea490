namespace Game.Battle;

/// <summary>A sweep ahead of the hero that hurts from its first frame until it has faded.</summary>
public sealed class FTHJBullet : OneAnimationBullet
{
    private const float FadeLead = 0.2f;

    private bool fading;

    public override Vector2 fixtureOffset => new(size.X / 2, 0);

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    /// <summary>Begins to fade the bullet, unless it is fading already.</summary>
    public void Disappear()
    {
        if (!fading)
            OnPlayed();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Clock.Length -= FadeLead;
    }

    protected override void Place()
    {
        DrawOn(SortingLayer.UnitEffect);
        fixAngle(SourceFacing > 0 ? 0 : MathF.PI);
        xy = sourceUnit.footCenter + new Vector2(0, 0.1f * size.Y);
        Arm();
    }

    protected override void enableUpdate(float dt)
    {
        if (fading)
            FadeOut();
        base.enableUpdate(dt);
    }

    protected override void OnPlayed()
    {
        if (fading)
            deleteDirty();
        fading = true;
        Clock.Start(FadeSeconds);
    }
}

/// <summary>A pillar over cracked ground.</summary>
public sealed class FTHJBullet1 : AreaStrikeBullet
{
    public override string zLayer => SortingLayer.Unit;

    protected override bool Heavy => true;

    protected override void Place()
    {
        DrawOn(SortingLayer.GroundEffect);
        AddFigure("eft_skill_27", SortingLayer.GroundEffect, scale: 2, order: -1)?.setAnimation("skilldown1", false);
    }
}

/// <summary>A blow around the hero, who gets an event for it.</summary>
public sealed class FTHJBullet2 : AreaStrikeBullet
{
    protected override string Anime => "skill1down";
    protected override Vector2 BoxOffset => new(0, 0.5f);
    protected override bool Heavy => true;
    protected override bool HitsAnybody => true;

    protected override void Place()
    {
        scaleX = SourceFacing;
        DrawOn(SortingLayer.GroundEffect);
        AddFigure("eft_skill_119", SortingLayer.UnitEffect)?.setAnimation("skill1up", false);
    }

    protected override void Follow() => xy = sourceUnit.xy;

    protected override void OnStrike()
    {
        base.OnStrike();
        SourceHero?.triggerLBDamageAction?.Invoke(instanceData.sourceUnitInWarning);
    }
}

/// <summary>A strike that comes in from the edge of the screen behind the hero.</summary>
public sealed partial class FTHJBullet3 : AreaStrikeBullet
{
    protected override bool Mirrored => true;
    protected override bool Heavy => true;
    protected override bool HitsAnybody => true;

    protected override void Follow() =>
        xy = new Vector2(OnScreen(new Vector2(isFaceRight ? 0 : 1, 0)).X, battleObject.edge.moveRect.Y);
}
