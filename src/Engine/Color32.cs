using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A colour in four bytes, as pixels and the corners of meshes store it.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color32
{
    // This order makes the four bytes one 0xAARRGGBB, which is what the graphics library reads.
    public readonly byte B, G, R, A;

    public static readonly Color32 White = new(255, 255, 255);

    public Color32(byte r, byte g, byte b, byte a = 255) => (R, G, B, A) = (r, g, b, a);

    public static implicit operator Color32(Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    public static implicit operator Color(Color32 color) => new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    public static Color32 operator *(Color32 a, Color32 b) =>
        new(Product(a.R, b.R), Product(a.G, b.G), Product(a.B, b.B), Product(a.A, b.A));

    public Color32 WithAlpha(byte alpha) => new(R, G, B, alpha);

    private static byte Product(int a, int b) => (byte)((a * b + 127) / 255);

    /// <summary>The nearest byte; halves go to the even one.</summary>
    private static byte Byte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
