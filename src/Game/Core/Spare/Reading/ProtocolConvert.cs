/*
 * Scales a fraction by a factor and cuts it to a whole number, and divides by the same factor to
 * get it back. Both ends must use one factor, which by default is 255 for bytes and 100 for the
 * rest. The narrow float versions go through toProInt and then keep just the low bits, so a value
 * out of range wraps.
 */
namespace Game.Core;

/// <summary>Packs fractions into the whole numbers of messages, and unpacks them.</summary>
public static class ProtocolConvert
{
    public static byte toProByte(float f, float mutiply = 255) => unchecked((byte)toProInt(f, mutiply));

    public static short toProShort(float f, float mutiply = 100) => unchecked((short)toProInt(f, mutiply));

    public static ushort toProUShort(float f, float mutiply = 100) => unchecked((ushort)toProInt(f, mutiply));

    /// <summary>
    /// The cast cuts towards zero instead of rounding: 0.5 with factor 255 is 127.5 and becomes
    /// 127, which unpacks to about 0.498.
    /// </summary>
    public static int toProInt(float f, float mutiply = 100) => (int)(f * mutiply);

    public static uint toProUInt(float f, float mutiply = 100) => unchecked((uint)toProInt(f, mutiply));

    public static float toProFloat(byte i, float mutiply = 255) => i / mutiply;

    public static float toProFloat(short i, float mutiply = 100) => i / mutiply;

    public static float toProFloat(ushort i, float mutiply = 100) => i / mutiply;

    public static float toProFloat(int i, float mutiply = 100) => i / mutiply;

    public static float toProFloat(uint i, float mutiply = 100) => i / mutiply;

    /// <summary>
    /// A whole-number argument picks this overload, which doesn't scale: toProByte(1) is 1, but
    /// toProByte(1f) is 255.
    /// </summary>
    public static byte toProByte(int i) => unchecked((byte)i);

    public static short toProShort(int i) => unchecked((short)i);

    public static int toProInt(byte i) => i;

    public static int toProInt(short i) => i;
}
