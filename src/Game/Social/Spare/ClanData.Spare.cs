namespace Game.Social;

partial class ClanData
{
    public double levelExpRate => levelExp > 0 ? currentLevelExp / levelExp : 0;
}
