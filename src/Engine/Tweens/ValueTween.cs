/*
 * Moves one value of an object towards a fixed end through delegates that the caller supplies.
 * ReadStart fetches the value to begin from, and Apply then blends start and end by the given
 * share and writes the result to the owner.
 */
namespace Engine.Tweens;

internal sealed class ValueTween<TTarget, TValue> : Tween where TTarget : class
{
    private readonly TTarget owner;
    private readonly Func<TTarget, TValue> get;
    private readonly Action<TTarget, TValue> set;
    private readonly Func<TValue, TValue, float, TValue> between;
    private readonly Func<TValue, TValue> toWholePixels;
    private readonly TValue end;
    private TValue start;
    private bool known;

    public ValueTween(TTarget owner, Func<TTarget, TValue> get, Action<TTarget, TValue> set, TValue end, float seconds,
        Func<TValue, TValue, float, TValue> between, Func<TValue, TValue> toWholePixels)
    {
        this.owner = owner;
        this.get = get;
        this.set = set;
        this.between = between;
        this.toWholePixels = toWholePixels;
        this.end = end;
        // Until ReadStart has run, both ends of the blend are the same value.
        start = end;
        Target = owner;
        Duration = Math.Max(0, seconds);
    }

    private protected override void ReadStart()
    {
        if (!known)
            start = get(owner);
        known = true; // a sequence that starts over begins where it began the first time
    }

    private protected override void Apply(float share)
    {
        // Only the written value is rounded; start and end keep their fractions, so rounding does
        // not add up over the steps.
        var value = between(start, end, share);
        set(owner, WholePixels ? toWholePixels(value) : value);
    }

    private protected override float DefaultEase(float share) => Tweens.Ease.OutQuad(share);
}
