/*
 * Adds animation names as constants. They are plain text, so case matters: dizzyStay alone has a
 * capital letter.
 */
namespace Game.Battle;

partial class Anime
{
    public const string Awake = "awake";
    public const string JumpUp = "jumpup";
    public const string JumpDown = "jumpdown";
    public const string AtkPre = "atkpre";
    public const string BulletAtk = "bulletatk";
    public const string MeleeAtk = "meleeatk";
    public const string Dizzy = "dizzy";
    public const string DizzyStay = "dizzyStay";
}
