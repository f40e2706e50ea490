namespace Game.Social;

/// <summary>The server's reasons for refusing an invitation code.</summary>
public static class InviteRefusal
{
    public const int OwnCode = -8001, UnknownCode = -8002, CodeFull = -8003, CodeFull2 = -8004, SecondCode = -8005;

    /// <returns>A source sentence; null for any other status.</returns>
    public static string? TextOf(int status) => status switch
    {
        OwnCode => "需要填写他人的秘籍编号，才可获得秘籍传授噢",
        UnknownCode => "该秘籍编号不存在，请确认是否填写有误（安卓与iOS的秘籍编号无法互通噢）",
        CodeFull or CodeFull2 => "此大侠已传授过5人该秘籍，无法再传授于你",
        SecondCode => "已经兑换过该大侠的秘籍",
        _ => null,
    };
}
