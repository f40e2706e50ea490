namespace Game.Core;

/// <summary>The parabola of a throw: y = a·x² + b·x + c, or x by y if it lies on its side.</summary>
public sealed class ParabolaData(float a, float b, float c)
{
    public float a = a;
    public float b = b;
    public float c = c;
}
