namespace Game.Battle;

/// <summary>The figures that a skill shows.</summary>
public abstract partial class WeaponSlotSkill
{
    /// <summary>1 while the hero faces right, else -1.</summary>
    protected float Facing => hero.isFaceRight ? 1 : -1;

    /// <summary>Adds a figure at the hero's feet, which is removed when the skill stops.</summary>
    /// <param name="onBeat">Called at the beat of its animation, when the strike lands.</param>
    protected SkeletonAnimation KeepFigure(string name, string layer, Action? onBeat = null)
    {
        var figure = hero.AddEffect(name, layer, hero.footCenter)!;
        Scope.Defer(figure.removeFromParent);
        Scope.Listen(figure.state, it => it.EventReached += (_, _, happened) =>
        {
            if (happened.Name == "event.atk.trigger")
                onBeat?.Invoke();
            else if (happened.Name == "event.sfx.play")
                GameSoundManager.playSFX(happened.Text);
        });
        return figure;
    }

    /// <summary>Adds a figure that is only visible from <see cref="PlayOnce"/> to the end of that animation.</summary>
    protected SkeletonAnimation KeepHiddenFigure(string name, string layer, Action? onBeat = null)
    {
        var figure = KeepFigure(name, layer, onBeat);
        figure.visible = false;
        Scope.Listen(figure.state, it => it.Completed += (_, _) => figure.visible = false);
        return figure;
    }

    protected static void PlayOnce(SkeletonAnimation figure, string animation, Vector2 place, float scaleX = 1)
    {
        (figure.visible, figure.xy, figure.scaleX) = (true, place, scaleX);
        figure.setAnimation(animation, false);
    }

    /// <summary>Plays an animation on the hero's own node, so that it moves with him, and removes it afterwards.</summary>
    protected void FlashOnHero(string name, string animation, string layer)
    {
        if (hero.AddEffect(name, layer, Vector2.Zero, heroNode) is { } figure)
            figure.runRemoveActionByAnimationAsINode(animation);
    }
}
