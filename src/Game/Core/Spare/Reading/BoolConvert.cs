namespace Game.Core;

public static class BoolConvert
{
    public static int toIc(bool isTrue) => isTrue ? IC.YES : IC.NO;
}
