namespace Game.Meta;

public enum SimpleRewardSourceType
{
    Mind = 0,
    Vip = 1,
    Prop = 2,
    Patron = 3,
}
