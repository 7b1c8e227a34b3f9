namespace Code.Core.PvP;

/// <inheritdoc cref="IPvPOpponent"/>
public sealed class PvPOpponent : IPvPOpponent, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();
    readonly Task<ProfileData> _profile;

    public PvPOpponent(IPvPProfileProvider profiles) => _profile = profiles.GetOpponentData(_lifetime.Token);

    public async Task<ProfileData> GetData(CancellationToken token)
    {
        var profile = await _profile;
        token.ThrowIfCancellationRequested();
        return profile;
    }

    public void Dispose() => _lifetime.CancelAndDispose();
}
