/*
 * Defines further reward channels as string constants. String comparison is case-sensitive and one
 * value, iTest, has a capital letter, so use the constants rather than typing the text.
 */
namespace Game.Meta;

partial class RewardChannel
{
    public const string HD9 = "hd9";
    public const string HD10 = "hd10";
    public const string HD11 = "hd11";
    public const string HD12 = "hd12";
    public const string HD13 = "hd13";
    public const string HD15 = "hd15";
    public const string HD16 = "hd16";
    public const string HD17 = "hd17";
    public const string SummerHDEncore = "summerhdencore";
    public const string XMWCEncore = "xmwcencore";
    public const string XMWCPack = "xmwcpack";
    public const string YLXXEncore = "ylxxencore";
    public const string InternalTest = "iTest";
}
