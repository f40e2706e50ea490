using System.Text;
using Game.Core;
using Game.Social;

namespace Server;

/// <summary>The part of a chat line that the sender chooses.</summary>
/// <param name="Notice">One of the notices of <see cref="TimMsgObj"/>; null for typed text.</param>
internal sealed record ChatWords(string Text = "", int? Notice = null, int Equipment = 0, int EndTime = 0)
{
    private const int LargestPayload = 2048;

    /// <summary>Refuses what the game never sends for this role. Markup is kept: the game shows it as typed.</summary>
    public static ChatWords Read(string json, int role)
    {
        if (Encoding.UTF8.GetByteCount(json) > LargestPayload || JsonParse.DeserializeObject(json) is not { } payload)
            throw new Refusal(ChatCode.BadLine);

        var text = string.Concat((payload.GetValueOrDefault("txt") as string ?? "").Where(letter => !char.IsControl(letter))).Trim();
        if (payload.intValue("t") == TimMsgObj.TypeText)
            return text != "" ? new ChatWords(text) : throw new Refusal(ChatCode.BadLine);

        var notice = payload.intValue("mId");
        return MayTell(role, notice)
            ? new ChatWords(text, notice, payload.intValue("eId"), payload.intValue("et"))
            : throw new Refusal(ChatCode.NotAllowed);
    }

    public Dictionary<string, object?> Payload(string name, int avatar, int role) => new Dictionary<string, object?>
    {
        ["t"] = Notice == null ? TimMsgObj.TypeText : TimMsgObj.TypeMsg,
        ["n"] = name,
        ["aId"] = avatar,
        ["rId"] = role,
        ["txt"] = Text == "" ? null : Text,
        ["mId"] = Notice,
        ["eId"] = Equipment > 0 ? Equipment : null,
        ["et"] = EndTime > 0 ? EndTime : null,
    }.Where(entry => entry.Value != null).ToDictionary();

    private static bool MayTell(int role, int notice) => notice switch
    {
        TimMsgObj.MsgIdJoin or TimMsgObj.MsgIdMysteryTrial or TimMsgObj.MsgIdGetQ5Equipment => true,
        TimMsgObj.MsgIdTick or TimMsgObj.MsgIdUpdateRoleToAdmin => UserClanRole.Manages(role), // who has handed over is an elder
        TimMsgObj.MsgIdUpdateRoleToGM or TimMsgObj.MsgIdUpdateRoleToNormal => role == UserClanRole.Admin,
        _ => false,
    };
}
