/*
 * The fixed text comes first here and the name second; both are strings, so the compiler accepts a
 * swap.
 */
namespace Game.Net;

partial class InviteCodeUpdateHttpRequest
{
    public void requestCallName(string name) => request("call", name);

    public void requestCallName2(string name) => request("call2", name);

    public void requestCallName3(string name) => request("call3", name);
}
