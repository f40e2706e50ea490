namespace Server.Tests;

/// <summary>Binding an account, and deleting a game, on a bad line.</summary>
public sealed class AccountCallTests : GameTest
{
    private int guest;

    private string Name => $"guest{guest}";

    [Theory, Call("account/bind")]
    public void An_account_that_he_binds(string call) => HappensOnce(
        call, Bind, () => (Account.BoundName == Name ? 1 : 0, Bound), prepare: () => Launch($"{++guest}"), byHand: true);

    [Theory, Call("account/removeBind")]
    public void A_game_that_he_deletes(string call)
    {
        var user = "";
        HappensOnce(
            call, () => Account.cleanup(), () => (Account.userId == user ? 0 : 1, 1 - Bound),
            prepare: () =>
            {
                Launch($"{++guest}");
                Bind();
                PlayUntil(() => Account.BoundName == Name);
                user = Account.userId!;
            },
            byHand: true);
    }

    private double Bound => AtServer("SELECT count(*) FROM users WHERE name = ?1", Name);

    private void Bind() => Account.bindStartByOpenId(AccountBindType.Name, Name, "plum-blossom7", false, null);
}
