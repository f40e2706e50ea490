/*
 * Reports a count against a target, as an unclamped float ratio and as text that ignores the
 * device's culture.
 */
namespace Game.Meta;

partial class CalObject
{
    public float progress => (float)count / (float)target;

    public string progresString => FormattableString.Invariant($"{count}/{target}");

    public void setCount(double c) => count = c;

    public void setCount2(double c) => count2 = c;

    public void setTarget(double c) => target = c;

    public void setTarget2(double c) => index = c;
}
