namespace Game.Core;

partial class FC
{
    public static readonly float PIX4 = MathF.PI * 4;

    public static readonly float PIX2 = MathF.PI * 2;

    public static readonly float PIX2_3 = MathF.PI * 2 / 3;
}
