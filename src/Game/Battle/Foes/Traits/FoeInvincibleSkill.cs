/*
 * Fades a looping light and a second, lower figure in and out while the foe is invincible. Begin,
 * hung on the foe's event, sets the length and makes the figures; update advances passed and sets
 * their alpha; End, reached when the time is up or from stop, removes them. These methods share
 * passed, whole and the invincible flag.
 */
namespace Game.Battle;

/// <summary>Keeps a foe from being hurt for as long as it became invincible, and shows the light around it.</summary>
public sealed class FoeInvincibleSkill : FoeBaseSkill
{
    private const float FadeInTime = 1 / 6f;
    private const float FadeOutTime = 1 / 3f;

    private SkeletonAnimation? light;
    private SkeletonAnimation? shadow;
    private float passed;
    private float whole;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(enemy, it =>
        {
            it.triggerInvincibleEvent += Begin;
            it.hiddenChangedEvent += OnHiddenChanged;
        });
        WithCamera(Place);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!invincible)
            return;

        passed += dt;
        // The lower of two ramps wins. With whole at 2, passed at 1/12 gives 0.5, at 1 gives 1,
        // and at 1.9 gives 0.3.
        var alpha = Math.Clamp(Math.Min(passed / FadeInTime, (whole - passed) / FadeOutTime), 0, 1);
        light?.setAlpha(alpha);
        shadow?.setAlpha(alpha);
        if (passed >= whole)
            End();
    }

    public override void stop(bool dispose)
    {
        End();
        base.stop(dispose);
    }

    /// <summary>Starts the invincible time. If the foe is invincible already, the time starts anew.</summary>
    private void Begin()
    {
        // At least 0.5 seconds, so that both fades fit and the light can reach full alpha.
        whole = Math.Max(enemy.invincibleTime, FadeInTime + FadeOutTime);
        // During the fade-in the clock runs on, so the light doesn't drop back to 0; after it, the
        // fade begins again.
        if (passed >= FadeInTime)
            passed = 0;
        invincible = true;
        light ??= Make("skill1", SortingLayer.Unit, 0);
        shadow ??= Make("skill2", SortingLayer.GroundEffect, -1);
        Place();
    }

    private void End()
    {
        invincible = false;
        passed = 0;
        light?.removeFromParent();
        shadow?.removeFromParent();
        light = shadow = null;
    }

    private SkeletonAnimation? Make(string anime, string layer, int order)
    {
        var made = enemy.parentNode.PutFigure("eft_skill_45", default, layer, order, sorted: true);
        made?.setAnimation(anime, true);
        return made;
    }

    private void Place()
    {
        light?.xy = enemy.SeenAt;
        shadow?.xy = enemy.SeenAt;
    }

    private void OnHiddenChanged(bool hidden)
    {
        light?.visible = !hidden;
        shadow?.visible = !hidden;
    }
}
