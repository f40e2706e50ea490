/*
 * Builds the account calls to the server. For login, bind, query and removal, a method with
 * arguments puts a query into body.Data and then starts the call with request().
 * AccountData.Listen subscribes to the results of these four. The query stays in the call object,
 * where AccountData.OnLogin reads it again to learn which kind of login was answered.
 */
using Messages;

namespace Game.Net;

public static class AccountHttp
{
    public const string Bind = "account/bind";
    public const string Block = "account/block";
    public const string Copy = "account/copy";
    /// <summary>
    /// Serves as a tag and not as a path: AccountDeviceTokenHttpRequest spells out its path itself.
    /// </summary>
    public const string DeviceToken = "deviceToken";
    public const string Login = "account/login";
    public const string Query = "account/query";
    public const string RemoveBind = "account/removeBind";
    public const string RewardChannel = "rewardChannel/get";
}

/// <summary>The ways of signing in.</summary>
public static class LoginType
{
    /// <summary>A new guest.</summary>
    public const int Register = 0;

    /// <summary>The player of this machine, by the id in his profile.</summary>
    public const int LoginByClr = 1;
    /// <summary>
    /// AccountData.OnLogin keeps the local game if the answer has the current userId; with another
    /// id it drops that game and adopts the new player.
    /// </summary>
    public const int LoginByUserName = 2;
    public const int RegisterByUserName = 3;

    /// <summary>By an account of another service.</summary>
    public const int RegisterByOpenId = 4;
    /// <summary>
    /// For the current player OnLogin changes nothing, not even the session. For another one it
    /// replaces the local game and starts over.
    /// </summary>
    public const int LoginByOpenId = 5;
}

public class AccountLoginHttpRequest : HttpRequest<AccountLoginReq, AccountLoginResp>
{
    public override string path => AccountHttp.Login;

    public void requestRegister() =>
        Send(new AccountLoginQuery { Type = LoginType.Register, UniqueId = DeviceUtils.GenerateGlobalUniqueIdentifier() });

    /// <summary>
    /// The query itself names no player; his id is part of the base info.
    /// </summary>
    public void requestLoginByClr() => Send(new AccountLoginQuery { Type = LoginType.LoginByClr });

    public void requestLoginByUserName(string userName, string userPwd) =>
        Send(new AccountLoginQuery { Type = LoginType.LoginByUserName, UserName = userName, UserPwd = userPwd });

    public void requestRegisterByUserName(string userName, string userPwd) => Send(new AccountLoginQuery
    {
        Type = LoginType.RegisterByUserName, UserName = userName, UserPwd = userPwd, UniqueId = DeviceUtils.GenerateGlobalUniqueIdentifier(),
    });

    /// <summary>
    /// Sends the device's id along with the account, which requestLoginByOpenId does not.
    /// </summary>
    public void requestRegisterByOpenId(string thirdParty, string openId, string token) => Send(new AccountLoginQuery
    {
        Type = LoginType.RegisterByOpenId, UniqueId = DeviceUtils.GenerateGlobalUniqueIdentifier(),
        ThirdParty = thirdParty, OpenId = openId, Token = token,
    });

    public void requestLoginByOpenId(string thirdParty, string openId, string token) =>
        Send(new AccountLoginQuery { Type = LoginType.LoginByOpenId, ThirdParty = thirdParty, OpenId = openId, Token = token });

    /// <summary>
    /// Gives eight entries in a fixed order. If Data is null, the last four are null entries and
    /// the list doesn't get shorter.
    /// </summary>
    protected override string?[] getTokenFields() =>
    [
        requestParam.baseInfo.DeviceId, requestParam.baseInfo.Os, requestParam.baseInfo.Version, requestParam.baseInfo.Userid,
        body.Data?.UniqueId, body.Data?.ThirdParty, body.Data?.OpenId, body.Data?.Token,
    ];

    /// <summary>
    /// The login methods above end here, so Env is set in one place. The query must be in body.Data
    /// before request(), which takes no argument for it.
    /// </summary>
    private void Send(AccountLoginQuery query)
    {
        query.Env = EnvUtils.env.ToString();
        body.Data = query;
        request();
    }
}

public sealed class AccountBindHttpRequest : HttpRequest<AccountBindReq, AccountBindResp>
{
    public override string path => AccountHttp.Bind;

    public void request(string thirdParty, string openId, string token, bool force = false, string? forceUserId = null)
    {
        // A null forceUserId becomes an empty string. A forced bindAccount, for example, names no
        // player, so Force is true and ForceUserId is empty.
        body.Data = new AccountBindQuery
        {
            ThirdParty = thirdParty, OpenId = openId, Token = token, Force = force, ForceUserId = forceUserId ?? "",
        };
        // No recursion: the method above needs at least three arguments, so this is the one of the
        // base class.
        request();
    }
}

public sealed class AccountQueryHttpRequest : HttpRequest<AccountQueryReq, AccountQueryResp>
{
    public override string path => AccountHttp.Query;

    public void request(string thirdParty, string openId, string token)
    {
        body.Data = new AccountQueryQuery { ThirdParty = thirdParty, OpenId = openId, Token = token };
        request();
    }
}

public sealed class AccountRemoveBindHttpRequest : HttpRequest<AccountRemoveBindReq, AccountRemoveBindResp>
{
    public override string path => AccountHttp.RemoveBind;

    /// <summary>
    /// Success reaches AccountData.OnBindRemoved, which runs finalCleanup. Sending this therefore
    /// ends the local game and not just the binding.
    /// </summary>
    public void request(string thirdParty, string openId, string token)
    {
        body.Data = new AccountRemoveBindQuery { ThirdParty = thirdParty, OpenId = openId, Token = token };
        request();
    }
}

public sealed partial class AccountDeviceTokenHttpRequest : HttpRequest<AccountDeviceTokenReq, AccountDeviceTokenResp>
{
    public override string path => "account/deviceToken";

    public override string tag => AccountHttp.DeviceToken;
}

public sealed class AccountBlockHttpRequest : HttpRequest<AccountBlockReq, AccountBlockResp>
{
    public override string path => AccountHttp.Block;

    protected override string?[] getTokenFields() =>
        [requestParam.baseInfo.DeviceId, requestParam.baseInfo.Os, requestParam.baseInfo.Version, requestParam.baseInfo.Userid];

    /// <summary>
    /// The invariant culture keeps the sign and digits of a status such as -1028 the same on each
    /// system. The flag is spelled out because ToString would give "True" with a capital letter.
    /// </summary>
    protected override string?[] getResultTokenFields() =>
        [responseParam.status.ToString(global::System.Globalization.CultureInfo.InvariantCulture), answer.IsBlock ? "true" : "false"];
}
