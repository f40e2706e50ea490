using System.Numerics;

namespace Engine.Figures;

/// <summary>
/// A joint of a playing figure. Its position, rotation and scale are relative to its parent bone. The figure's space has its
/// origin at the foot point. Lengths are units, angles degrees counter-clockwise.
/// </summary>
public sealed class Bone
{
    private readonly Skeleton figure;
    private readonly Vector2 restPosition;
    private readonly float restRotation;
    private readonly Vector2 restScale;
    private float rotation;

    internal Bone(Skeleton figure, BoneData data, Bone? parent)
    {
        this.figure = figure;
        Name = data.Name;
        Parent = parent;
        restPosition = data.Position;
        restRotation = data.Rotation;
        restScale = data.Scale;
        Rest();
    }

    public string Name { get; }

    public Bone? Parent { get; }

    public Vector2 Position { get; internal set; }

    /// <summary>Code may set it: the change shows at once and lasts until the next pose.</summary>
    public float Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            figure.PlaceBones();
        }
    }

    public Vector2 Scale { get; internal set; }

    /// <summary>Matrix from this bone's space to the figure's.</summary>
    public Matrix3x2 ToFigure { get; private set; }

    public Vector2 PositionInFigure => ToFigure.Translation;

    /// <summary>Sum of its own rotation and those of all its parents.</summary>
    public float RotationInFigure => Rotation + (Parent?.RotationInFigure ?? 0);

    public Vector2 ScaleInFigure => new(
        new Vector2(ToFigure.M11, ToFigure.M12).Length(),
        new Vector2(ToFigure.M21, ToFigure.M22).Length());

    internal void Rest()
    {
        Position = restPosition;
        rotation = restRotation;
        Scale = restScale;
    }

    internal void Move(Vector2 by, float alpha) => Position += (restPosition + by - Position) * alpha;

    internal void Turn(float by, float alpha) => rotation += (restRotation + by - rotation) * alpha;

    internal void Stretch(Vector2 by, float alpha) => Scale += (restScale * by - Scale) * alpha;

    internal void Place()
    {
        var (sin, cos) = MathF.SinCos(rotation * (MathF.PI / 180));
        var own = new Matrix3x2(Scale.X * cos, Scale.X * sin, -Scale.Y * sin, Scale.Y * cos, Position.X, Position.Y);
        ToFigure = Parent == null ? own : own * Parent.ToFigure;
    }
}
