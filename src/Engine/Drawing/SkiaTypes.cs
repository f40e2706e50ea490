/*
 * Translates the engine's colours, rectangles, matrices and blend modes into SkiaSharp's, and
 * rectangles back.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Converts the engine's values to those of the graphics library.</summary>
internal static class SkiaTypes
{
    public static SKColor ToSkia(this Color color) => new(color.ToArgb());

    public static SKRect ToSkia(this Rect rect) => new(rect.X, rect.Y, rect.Right, rect.FarY);

    public static Rect ToEngine(this SKRect rect) => new(rect.Left, rect.Top, rect.Width, rect.Height);

    /// <summary>
    /// The engine multiplies a row vector by the matrix, Skia the matrix by a column, so the values
    /// are transposed: a shift by (5, 7) moves from M31 and M32 to the third column.
    /// </summary>
    public static SKMatrix ToSkia(this Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    public static SKBlendMode ToSkia(this BlendMode mode) => mode switch
    {
        BlendMode.Add => SKBlendMode.Plus,
        BlendMode.Multiply => SKBlendMode.Multiply,
        BlendMode.Screen => SKBlendMode.Screen,
        _ => SKBlendMode.SrcOver,
    };
}
