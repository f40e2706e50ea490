/*
 * Each method differs only in the fixed text that it passes.
 */
namespace Game.Net;

partial class InviteCodeGetHttpRequest
{
    public void requestCall() => request("call");

    public void requestCall2() => request("call2");

    public void requestCall3() => request("call3");
}
