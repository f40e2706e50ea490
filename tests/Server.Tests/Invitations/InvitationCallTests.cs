/*
 * Lets a guest claim an owner's code through HappensOnce, which compares the unlocked tasks in the
 * game with the guest's rows in inviteUses on the server.
 */
using Messages;

namespace Server.Tests;

/// <summary>Entering another player's code on a bad line.</summary>
public sealed class InvitationCallTests : GameTest
{
    [Theory, Call("inviteCode/claim")]
    public void A_code_that_he_enters(string call)
    {
        var (form, guests) = (CallForm.First, 0);
        var owner = World.LoggedInPlayer();
        var code = TestServer.Wait(() => owner.Call(
            "logic/api/v1/inviteCode/get", new InviteCodeGetReq { Baseinfo = owner.Header, Key = form.Key }, InviteCodeGetResp.Parser)).Data.InviteCode;
        // Each trouble gets a new profile, guest 1 to guest 5, so the count starts from 0 each
        // time.
        HappensOnce(
            call, () => Http.inviteCodeClaimRequest.request(code, form.Key),
            () => (form.Root.unlockTask ? 1 : 0, AtServer("SELECT count(*) FROM inviteUses WHERE invitee = ?1", Account.userId)),
            prepare: () => Launch($"guest {++guests}"), look: () => Hub.AskInviteCode(form), byHand: true);
    }
}
