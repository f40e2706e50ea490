namespace Game.Meta;

/// <summary>The main chapter, and a number for each trial.</summary>
public static class ChapterMode
{
    public const int Normal = 0;
    public const int Trial1 = 1;
    public const int Trial2 = 2;
    public const int Trial3 = 3;
    public const int Trial4 = 4;
    public const int Trial5 = 5;
    public const int Trial6 = 6;
    public const int Trial7 = 7;
    public const int Trial8 = 8;
    public const int Trial9 = 9;
    public const int Trial10 = 10;
    public const int Trial11 = 11;
    public const int Trial12 = 12;
    public const int Trial13 = 13;
    public const int Trial14 = 14;
    public const int Trial15 = 15;
    public const int Trial16 = 16;
    public const int Trial17 = 17;
    public const int Trial18 = 18;
    public const int Trial19 = 19;
    public const int Trial20 = 20;
    public const int Trial21 = 21;
    public const int Trial22 = 22;
    public const int Trial23 = 23;
    public const int Trial24 = 24;
    public const int Trial25 = 25;
    public const int Trial26 = 26;
    public const int Trial27 = 27;
    public const int Trial28 = 28;
    public const int Trial100 = 100;
    public const int Trial101 = 101;
    public const int Trial200 = 200;
    public const int Trial201 = 201;
}
