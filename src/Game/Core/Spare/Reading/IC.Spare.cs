namespace Game.Core;

partial class IC
{
    public const int MinusTwo = -2;
    public const int OneYear = 31536000;
    public const int MonthInOneYear = 12;

    public static readonly DateTime GreenwichDateTime = new(1970, 1, 1);
}
