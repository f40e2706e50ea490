/*
 * Names the numbers of some foe characters, so code can compare without literals.
 */
namespace Game.Battle;

partial class FoeCharacter
{
    public const int BeadsFat = 12;
    public const int Boar = 16;
    public const int Fqy = 24;
    public const int DaoMei = 26;
    public const int BanZhang = 29;
    public const int NewFat = 35;
}
