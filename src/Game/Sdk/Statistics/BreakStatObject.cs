/*
 * Holds the events that FbStatObject and SSStatObject write alike; each goes through the
 * subclass's own onEvent, which adds common parameters or may drop the event.
 */
namespace Game.Sdk;

/// <summary>A back end that records the ends of sessions, and the way through a tea break.</summary>
public abstract class BreakStatObject(string key) : StatObject(key)
{
    public override void gt_game_logout(int onlinetime, LogoutMethod logout) =>
        onEvent("game_logout", ("onlinetime", onlinetime), ("logout", (int)logout));

    /// <summary>
    /// The code_id is written as it comes, without the placement lookup of OnAdEvent, so a missing
    /// placement does not stop this event.
    /// </summary>
    public override void gt_ad_request(string? code_id) =>
        onEvent("ad_request", ("ad_type", AdsTypeDesc.AdTypeRewardVideo), ("rit_id", code_id));

    public override void gt_ad_send(string? code_id, string? ad_code) =>
        onEvent("ad_send", ("ad_type", AdsTypeDesc.AdTypeRewardVideo), ("rit_id", code_id), ("ad_code", ad_code));

    public override void gt_ad_button_click(string? ad_position_type, string? ad_position) =>
        OnAdEvent("ad_button_click", ad_position_type, ad_position);

    public override void gt_ad_show_end(string? ad_position_type, string? ad_position, bool result) =>
        OnAdEvent("ad_show_end", ad_position_type, ad_position, ("result", Result(result)));
}
