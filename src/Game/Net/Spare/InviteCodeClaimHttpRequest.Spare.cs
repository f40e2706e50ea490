/*
 * The caller gives only the code; the second argument is fixed by the method chosen.
 */
namespace Game.Net;

partial class InviteCodeClaimHttpRequest
{
    public void requestCall(string inviteCode) => request(inviteCode, "call");

    public void requestCall2(string inviteCode) => request(inviteCode, "call2");

    public void requestCall3(string inviteCode) => request(inviteCode, "call3");
}
