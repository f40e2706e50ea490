/*
 * Plays short animations over a figure's current one, each run by a UnitMixAnimationObject in
 * mixObjs. A hit calls mixAnimation, which finds or creates the object for that figure and name
 * and starts it if it is free. enableUpdate advances the objects and drops the finished ones, and
 * stop clears the rest.
 */
namespace Game.Battle;

/// <summary>Plays hurt animations on top of the figure's current one.</summary>
public class UnitHurtMixSkill : UnitBaseSkill
{
    private const string Flinch = "hurt";

    private int hurtCount;
    private int trackIndex;
    /// <summary>
    /// Holds at most one object for each pair of figure and name, because mixAnimation searches
    /// before it adds.
    /// </summary>
    private List<UnitMixAnimationObject> mixObjs = [];

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        hurtCount = parameters.intValue("hurtCount");
        trackIndex = parameters.intValue("trackIndex", 1);
        mixObjs = [];
    }

    /// <summary>
    /// Hits share the name Flinch, so a hit during a running flinch doesn't restart it.
    /// </summary>
    public override void hurt(UnitHurtParameters parameters)
    {
        if (parameters.isHurt && unit is { canMixHurt: true, sa: { } figure })
            mixAnimation(figure, Flinch, hurtCount, trackIndex, unit.hurtAnimeName, false);
    }

    /// <summary>Plays an animation on top of the current one, unless one with that name is still playing.</summary>
    /// <returns>Length of the animation in seconds.</returns>
    public float mixAnimation(SkeletonAnimation sa, string name, int limitCount, int trackIndex, string animationName, bool mixLoop)
    {
        var mix = Find(sa, name);
        // A looping animation is left alone, and the request isn't counted.
        if (mix is { mixLoop: true })
            return mix.animationDelay;

        if (mix == null)
        {
            mix = new UnitMixAnimationObject { name = name, limitCount = limitCount, trackIndex = trackIndex, mixLoop = mixLoop };
            // Puts the new object into Stay. Without this, checkStatus would take it for busy and
            // never start the animation.
            mix.startWithSa(sa);
            mixObjs.Add(mix);
        }

        // A busy object only counts the request and returns the full length of what it plays, not
        // the time left.
        return mix.checkStatus() ? mix.resetWithAnimationName(animationName) : mix.animationDelay;
    }

    public override void enableUpdate(float dt)
    {
        // Runs backwards so that RemoveAt doesn't shift objects that are still to be updated.
        for (var i = mixObjs.Count - 1; i >= 0; i--)
        {
            var mix = mixObjs[i];
            mix.update(dt);
            if (!mix.isDone())
                continue;

            mix.stop();
            mixObjs.RemoveAt(i);
        }
    }

    /// <summary>Removes all these animations from the figure.</summary>
    public void removeAllMixAnimation()
    {
        foreach (var mix in mixObjs)
            mix.stop();
        mixObjs.Clear();
    }

    public override void stop(bool dispose)
    {
        removeAllMixAnimation();
        base.stop(dispose);
    }

    private UnitMixAnimationObject? Find(SkeletonAnimation sa, string name)
    {
        foreach (var mix in mixObjs)
        {
            if (mix.sa == sa && mix.name == name)
                return mix;
        }

        return null;
    }
}
